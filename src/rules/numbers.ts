// Every countdown and live amount on screen asks for its text again each second, and the phone's
// script engine has no just-in-time compiler: remainders are cheaper there than patterns,
// padding or the device's number formats.

/** A whole number with commas between groups of three digits, whatever the device's language. */
export function groupDigits(n: number): string {
  // written so that a value that is no number ends here too
  if (!(n >= 1000)) return n <= -1000 ? `-${groupDigits(-n)}` : String(n);
  const rest = n % 1000;
  const comma = rest < 10 ? ",00" : rest < 100 ? ",0" : ",";
  return `${groupDigits((n - rest) / 1000)}${comma}${rest}`;
}

/** Below the threshold in full, from there on cut to one decimal: "9,999", "1.2k", "3M". */
export function formatShort(n: number, threshold = 1000): string {
  if (n < 0) return `-${formatShort(-n, threshold)}`;
  const size = Math.floor(n);
  if (!(size >= 1000) || (size < threshold && size < 1e6)) return groupDigits(size);
  if (size < 1e6) return `${cutToTenth(size / 1000)}k`;
  return size < 1e9 ? `${cutToTenth(size / 1e6)}M` : `${cutToTenth(size / 1e9)}B`;
}

function cutToTenth(value: number): string {
  const tenths = Math.floor(value * 10 + 1e-9);
  const rest = tenths % 10;
  return rest ? `${(tenths - rest) / 10}.${rest}` : String(tenths / 10);
}

/** To one decimal at most: 74.6, 12. */
export function toTenth(n: number): number {
  return Math.round(n * 10) / 10;
}

export function formatCompact(n: number): string {
  return formatShort(n);
}

/** A time left in its two largest units: "2d 7h", "1h 05m", "3m 09s", "8s". */
export function formatDuration(seconds: number): string {
  const left = seconds > 0 ? Math.ceil(seconds) : 0;
  if (left < 60) return `${left}s`;
  const sec = left % 60;
  const minutes = (left - sec) / 60;
  if (minutes < 60) return `${minutes}${sec < 10 ? "m 0" : "m "}${sec}s`;
  const min = minutes % 60;
  const hours = (minutes - min) / 60;
  if (hours < 24) return `${hours}${min < 10 ? "h 0" : "h "}${min}m`;
  const rest = hours % 24;
  return `${(hours - rest) / 24}d ${rest}h`;
}
