/** Commas between groups of three digits, whatever the device's language. */
export function groupDigits(whole: number): string {
  return String(whole).replace(/\B(?=(\d{3})+$)/g, ",");
}

/** Numbers below the threshold in full, from there on cut to one decimal: "9,999", "1.2k", "3M". */
export function formatShort(n: number, threshold = 1000): string {
  const sign = n < 0 ? "-" : "";
  const size = Math.floor(Math.abs(n));
  const [unit, suffix] =
    size >= 1e9
      ? [1e9, "B"]
      : size >= 1e6
        ? [1e6, "M"]
        : size >= Math.max(1000, threshold)
          ? [1000, "k"]
          : [1, ""];
  if (unit === 1) return sign + groupDigits(size);
  const cut = Math.floor((size / unit) * 10 + 1e-9) / 10;
  return sign + cut.toFixed(1).replace(".0", "") + suffix;
}

export function formatCompact(n: number): string {
  return formatShort(n);
}

/** A time left in its two largest units: "2d 7h", "1h 05m", "3m 09s", "8s". */
export function formatDuration(seconds: number): string {
  const left = Math.max(0, Math.ceil(seconds));
  const pad = (part: number) => String(part).padStart(2, "0");
  if (left >= 86400) return `${Math.floor(left / 86400)}d ${Math.floor((left % 86400) / 3600)}h`;
  const hours = Math.floor(left / 3600);
  const minutes = Math.floor((left % 3600) / 60);
  if (hours > 0) return `${hours}h ${pad(minutes)}m`;
  if (minutes > 0) return `${minutes}m ${pad(left % 60)}s`;
  return `${left}s`;
}
