interface Address {
  province?: string;
  city?: string;
  region?: string;
  address?: string;
  doorplate?: string;
}

/** An address in one line; a district named like its city is left out. */
export const addressLine = ({ province, city, region, address, doorplate }: Address) =>
  [province, city, region === city ? '' : region, address, doorplate].filter(Boolean).join(' ');
