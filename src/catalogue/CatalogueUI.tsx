/* eslint-disable @typescript-eslint/no-require-imports -- loading these two files is what registers their content */
import { releaseChannel, releaseChannelIsCatalogue } from '@/config/releaseChannel';
import { hideSplash } from '@/platform/splash';
import { withKnobs } from './viewer/knobs';
import { addDecorator, configure } from './viewer/registry';
import { createViewer } from './viewer/Viewer';

function start() {
  hideSplash().catch((error: unknown) => console.error(error));
  addDecorator(withKnobs);
  configure(() => void require('./storyIndex'));
  require('./panels');
  return createViewer({ storage: null });
}

/** The root of the catalogue build; nothing in any other channel. */
export const CatalogueUI = releaseChannelIsCatalogue(releaseChannel()) ? start() : null;
