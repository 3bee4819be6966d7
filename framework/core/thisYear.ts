/** In Shanghai, whose clocks are 8 hours ahead. It stands apart from `day` so that the login page goes without dayjs. */
export const thisYear = () => new Date(Date.now() + 8 * 3_600_000).getUTCFullYear();
