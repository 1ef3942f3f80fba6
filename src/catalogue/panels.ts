/*
 * Importing this module adds the two viewer panels as a side effect, Actions first; it exports
 * nothing.
 */
import { ActionsPanel } from './viewer/actions';
import { KnobsPanel } from './viewer/knobs';
import { addPanel } from './viewer/registry';

addPanel({ title: 'Actions', Content: ActionsPanel });
addPanel({ title: 'Knobs', Content: KnobsPanel });
