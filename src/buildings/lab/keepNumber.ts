/** Keeps the number at a text's end on one line with the word before it. */
export const keepNumber = (text: string) => text.replace(/ (?=\d+$)/, "\u00a0");
