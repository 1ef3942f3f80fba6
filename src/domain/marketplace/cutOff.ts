/** From 18:00:00 on the phone's clock, the next day's deliveries can neither be ordered nor cancelled. */
export const cutOffOn = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), 18);

export const isBeforeCutOff = (now: Date) => now < cutOffOn(now);
