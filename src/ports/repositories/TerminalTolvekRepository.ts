export interface TerminalTolvekRepository {
  readonly notYet?: never;
}
