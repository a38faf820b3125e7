/** Local hours and minutes, as 19:05. */
export const formatTime = (date: Date) =>
  [date.getHours(), date.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':');
