/** The names of the area levels on the chart, from 1 on. */
export const NUMERALS = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X"];
