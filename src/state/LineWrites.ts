import { useState } from 'react';
import { PAUSE_IN_PRESSES } from './basket';

/** Tells whether it succeeded, and never fails. */
type Write = () => Promise<boolean>;
type Direction = 'add' | 'lower';

/** What a card shows while one of its writes waits or runs. */
export interface LineActivity {
  /** Units, as last pressed. */
  quantity?: number;
  /** A removal is the trash's; the last minus is a change, after which a plus still counts. */
  running?: 'change' | 'removal';
}

interface Line {
  quantity?: number;
  waiting: Map<Direction, { timer: ReturnType<typeof setTimeout>; send: () => void }>;
  /** The writes that were sent or stand in line, oldest first. */
  queue: NonNullable<LineActivity['running']>[];
  last: Promise<boolean>;
}

/**
 * The presses on quantities, and what they write to the basket. They outlive the cards, which scroll away or give way
 * to a spinner: what was pressed is sent. The writes of one product go out one after another, so that the last press is
 * the last word.
 */
export class LineWrites {
  private readonly lines = new Map<string, Line>();

  /** `onChange` gets the activities by product id. */
  constructor(private readonly onChange: (activities: Record<string, LineActivity>) => void) {}

  /** Units as last pressed, until that has been written. */
  pressed = (productId: string) => this.lines.get(productId)?.quantity;

  /** Shows the quantity at once and writes it when the presses in that direction have paused. */
  press(productId: string, direction: Direction, quantity: number, write: Write) {
    const line = this.lineOf(productId);
    // It came before the trash was drawn as pressed, and would bring the line back.
    if (line.queue.includes('removal')) return;
    clearTimeout(line.waiting.get(direction)?.timer);
    line.waiting.delete(direction);
    const send = () => {
      clearTimeout(timer);
      line.waiting.delete(direction);
      this.run(productId, 'change', write);
    };
    const timer = setTimeout(send, PAUSE_IN_PRESSES);
    line.waiting.set(direction, { timer, send });
    line.quantity = quantity;
    this.tell();
  }

  /** Drops the product's waiting presses. A second removal is not sent while one is under way. */
  remove(productId: string, write: Write) {
    const line = this.lineOf(productId);
    if (line.queue.includes('removal')) return;
    this.forget(line);
    this.run(productId, 'removal', write);
  }

  dropWaiting() {
    this.lines.forEach((line) => this.forget(line));
    this.tell();
  }

  /** Sends what waits, and tells whether all that was under way succeeded. */
  async settle() {
    const lines = [...this.lines.values()];
    for (const { send } of lines.flatMap(({ waiting }) => [...waiting.values()])) send();
    return (await Promise.all(lines.map(({ last }) => last))).every(Boolean);
  }

  private lineOf(productId: string) {
    const line: Line = this.lines.get(productId) ?? { waiting: new Map(), queue: [], last: Promise.resolve(true) };
    this.lines.set(productId, line);
    return line;
  }

  private forget({ waiting }: Line) {
    waiting.forEach(({ timer }) => clearTimeout(timer));
    waiting.clear();
  }

  private run(productId: string, kind: Line['queue'][number], write: Write) {
    const line = this.lineOf(productId);
    line.queue.push(kind);
    line.last = line.last.then(write).finally(() => {
      line.queue.shift();
      this.tell();
    });
    this.tell();
  }

  private tell() {
    for (const [productId, { waiting, queue }] of this.lines) {
      if (!waiting.size && !queue.length) this.lines.delete(productId);
    }
    this.onChange(
      Object.fromEntries([...this.lines].map(([id, { quantity, queue }]) => [id, { quantity, running: queue.at(-1) }])),
    );
  }
}

/** What is under way, by product id, and the presses that lead to it. */
export function useLineWrites() {
  const [activities, setActivities] = useState<Record<string, LineActivity>>({});
  const [writes] = useState(() => new LineWrites(setActivities));
  return { activities, writes };
}
