export interface Glyph {
  /** "0 0 1024 1024" when missing. */
  viewBox?: string;
  paths: { d: string; fill?: string }[];
}

export const icons: Record<string, Glyph> = {
  back: { paths: [{ d: 'M669 160l51 51-302 301 302 301-51 51-352-352z' }] },
};
