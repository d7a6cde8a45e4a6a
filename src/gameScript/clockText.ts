/** A time to wait as players read it. */

/** Minutes and seconds as 'mm:ss', at least '00:00'; whole hours are dropped. */
export function clockText(seconds: number): string {
  const whole = Math.max(Math.floor(seconds), 0);
  return [Math.floor(whole / 60) % 60, whole % 60].map((part) => String(part).padStart(2, '0')).join(':');
}
