/** The colours that the large pictures share. */
export const paint = {
  wall: '#F8F1E4',
  shade: '#EFE3CC',
  sand: '#E6D3AC',
  gold: '#BF9D5A',
  bronze: '#8C6731',
  ink: '#4B3F2F',
  steel: '#D5D3CE',
  steelShade: '#B9B6AF',
  white: '#fff',
  glow: '#FBE3A9',
  flame: '#E58A4E',
  leaf: '#8FA37C',
  leafShade: '#728A62',
};
