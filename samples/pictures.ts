/** Of the text in UTF-8. */
export const base64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

/** A picture that is its own address; Android reads these in base64 only. */
export const asAddress = (svg: string) => `data:image/svg+xml;base64,${base64(svg)}`;

/** A word on a colour that always goes with the word. */
export function samplePicture(word: string, { width = 240, height = 240 } = {}) {
  const hue = [...word].reduce((sum, letter) => (sum * 31 + letter.codePointAt(0)!) % 360, 7);
  const size = Math.min(height / 3, (width * 1.5) / word.length);
  const text = word.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="hsl(${hue} 55% 42%)"/><text x="50%" y="50%" fill="#fff" font-family="sans-serif" font-weight="700" font-size="${size}" text-anchor="middle" dominant-baseline="central">${text}</text></svg>`;
  return asAddress(svg);
}
