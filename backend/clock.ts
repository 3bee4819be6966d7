// Its days are the business's days, wherever it runs.
process.env.TZ = 'Asia/Shanghai';

/** How far the backend's time is ahead of this machine's. */
let ahead = 0;

/** The backend's time; everything that happens in it is dated by this clock. */
export const now = () => Date.now() + ahead;

/** Sets the time, from which the clock goes on; without one it shows this machine's again. */
export function setClock(moment?: number) {
  ahead = moment === undefined ? 0 : moment - Date.now();
}

/** Does something at another time. */
export function at<Result>(moment: number, act: () => Result): Result {
  const before = ahead;
  setClock(moment);
  try {
    return act();
  } finally {
    ahead = before;
  }
}
