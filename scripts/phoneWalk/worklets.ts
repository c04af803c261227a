interface Worklet {
  /** What it takes from around it, in the order in which its code names it. */
  __closure?: { __workletHash?: number }[];
}

/** A worklet calls worklets only, or a phone throws: its interface thread knows no other function. */
export function checkWorklets() {
  // The last that Babel gives to each worklet.
  Object.defineProperty(Function.prototype, '__initData', {
    set(this: Worklet, { code, location }: { code: string; location: string }) {
      if (location.includes('node_modules')) return;
      const names = /let\s*\[(.*?)\]\s*=\s*this\.__closure/.exec(code)?.[1].split(',');
      const called = code.match(/(?<![.\w$])[\w$]+(?=\()/g);
      this.__closure?.forEach((taken, index) => {
        const name = names![index];
        if (typeof taken !== 'function' || '__workletHash' in taken || name === 'scheduleOnRN') return;
        if (called?.includes(name)) console.error(`${name} is no worklet, but one in ${location} calls it`);
      });
    },
  });
}
