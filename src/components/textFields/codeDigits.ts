/** What an edit of one box makes of the code, and the box that takes the next digit. */
interface CodeEdit {
  boxes: string[];
  focus?: number;
}

const startsWithNumber = /^\s*[+-]?\d/;

/** `text` is what the box at `index` holds after the edit. */
export function typeIntoBox(boxes: string[], index: number, text: string): CodeEdit {
  const edited = (digit: string) => boxes.map((old, at) => (at === index ? digit : old));
  if (!text) return { boxes: edited('') };
  if (!startsWithNumber.test(text)) return { boxes };
  // A code that was pasted behind the box's own digit.
  if (text.length === boxes.length + 1 && boxes[index] && text.startsWith(boxes[index])) text = text.slice(1);
  if (text.length > boxes.length) return { boxes };
  if (text.length === boxes.length) return { boxes: [...text], focus: boxes.length - 1 };

  const typed = edited(text.charAt(0));
  let last = index;
  // Digits typed before the focus could move on belong to the free boxes that follow.
  if (!boxes[index] || text.startsWith(boxes[index])) {
    for (const digit of text.slice(1).match(/^\d*/)![0]) {
      if (last + 1 === boxes.length || (typed[last + 1] && typed[last + 1] !== digit)) break;
      typed[++last] = digit;
    }
  }
  return { boxes: typed, focus: Math.min(last + 1, boxes.length - 1) };
}
