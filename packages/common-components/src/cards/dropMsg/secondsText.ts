/** Seconds as "01:15", with hours in front once there are any. */
export function secondsText(seconds: number): string {
  // Players report −1 for an unknown length and Infinity for a live stream.
  const whole = seconds > 0 && seconds < Infinity ? Math.floor(seconds) : 0;
  const hours = Math.floor(whole / 3600);
  const parts = [Math.floor(whole / 60) % 60, whole % 60];
  if (hours !== 0) parts.unshift(hours);
  return parts.map(part => String(part).padStart(2, '0')).join(':');
}
