/** The opposite of a colour value: red, green and blue each counted from the other end. */
export const invertColor = (color: string): string =>
  `#${[1, 3, 5]
    .map((start) => 255 - Number.parseInt(color.slice(start, start + 2), 16))
    .map((channel) => channel.toString(16).padStart(2, '0'))
    .join('')}`;
