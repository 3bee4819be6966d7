import { getConnectionType } from 'host/network';

let type: string | undefined;
getConnectionType().then(
  (answer) => {
    type = answer;
  },
  () => {},
);

/** How the phone was connected when the app started; false as long as nobody knows. */
export const isWifi = () => /^(wifi|ethernet)$/i.test(type ?? '');

export const isHighSpeedNetwork = isWifi;
