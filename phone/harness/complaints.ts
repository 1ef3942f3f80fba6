// What a phone would show in a red or a yellow box, drop without a word, or die of. Any of it fails the walk. Text
// outside `<Text>` and unhandled rejections need no code here: the renderer and Jest fail on them.
import { format } from 'node:util';
import { StyleSheet, type StyleProp } from 'react-native';

interface Worklet {
  __closure: object;
  __initData?: { code: string; location: string };
}

const given = globalThis as unknown as { worklets: Worklet[]; crashes: Error[] };
export const { crashes } = given;
const knownStyles: object = require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;
/** Said because of the stand-ins, or by one library about another. */
const notOurs = /not wrapped in act|in Expo Go|InteractionManager|animatedRef is not initialized/;
/** A stack and its first screen share their name; the checkout hands on a callback, and its state is never stored. */
const intended = /screens with the same name nested|Non-serializable values.*\s+BASKET_CHECKOUT >/;

const complaints = new Set<string>();

/** What the application logs is its own affair; what a library says is a complaint. */
function hear(...args: unknown[]) {
  const callers = new Error().stack!.split('\n').slice(2);
  const speaker = callers.find((line) => !line.includes('file-logger'));
  const said = format(...args);
  if (speaker?.includes('node_modules') && !notOurs.test(said) && !intended.test(said))
    complaints.add(said.slice(0, 600));
}

export function checkStyle(style: StyleProp<object>) {
  for (const name of Object.keys(StyleSheet.flatten(style) ?? {})) {
    // The stack of screens sets `visibility` everywhere.
    if (!(name in knownStyles) && name !== 'visibility') complaints.add(`No phone knows the style "${name}"`);
  }
}

function checkWorklet({ __closure, __initData }: Worklet) {
  if (!__initData || __initData.location.includes('node_modules')) return;
  for (const [name, value] of Object.entries(__closure)) {
    const isPlain = typeof value === 'function' && !('__workletHash' in value) && name !== 'scheduleOnRN';
    if (isPlain && new RegExp(`(?<![\\w.])${name}\\(`).test(__initData.code)) {
      complaints.add(`${__initData.location} calls ${name}, which is no worklet: a phone crashes`);
    }
  }
}

/** Gives what has come up since it was last asked. */
export function takeComplaints() {
  given.worklets.splice(0).forEach(checkWorklet);
  const said = [...crashes.splice(0).map(String), ...complaints];
  complaints.clear();
  return said;
}

console.log = console.debug = console.info = () => undefined;
console.error = console.warn = hear;
afterEach(() => expect(takeComplaints()).toEqual([]));
