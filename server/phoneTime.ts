const longForm = /^\w{3} (\w{3} \d{2} \d{4} \d{2}:\d{2}:\d{2}) GMT([+-]\d{4})/;
const shortForm = /^(\d{1,2}\/\d{1,2}\/\d{4}),\s(\d{1,2}:\d{2}:\d{2})\s([AP]M)$/;

/**
 * The moment that a phone wrote down, in milliseconds. Its long form names its offset from UTC, sometimes the zone
 * too; its short form names none and counts as Indian time. What cannot be read is as old as can be.
 */
export function readPhoneTime(text: string) {
  const long = longForm.exec(text);
  const short = shortForm.exec(text);
  const moment = long ? `${long[1]} GMT${long[2]}` : short ? `${short[1]} ${short[2]} ${short[3]} GMT+0530` : '';
  return Date.parse(moment) || 0;
}
