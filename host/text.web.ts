// A page's text has its own size.
export {};
