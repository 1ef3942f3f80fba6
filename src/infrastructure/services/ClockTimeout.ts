import type { Clock } from '@/ports/device';

export class ClockTimeout implements Clock {
  debounce<A extends unknown[]>(action: (...args: A) => void, ms: number) {
    let wait: ReturnType<typeof setTimeout>;
    return (...args: A) => {
      clearTimeout(wait);
      wait = setTimeout(() => action(...args), ms);
    };
  }

  sleep(ms: number) {
    return new Promise<void>((resolve) => setTimeout(resolve, ms));
  }

  setImmediate() {
    return this.sleep(0);
  }
}
