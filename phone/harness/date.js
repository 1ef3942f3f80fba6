/* global backend */
// The phone and its back end agree on the date.
require('../../e2e/verbs/monday').shiftDate(backend.world.now().getTime() - Date.now());
