/** On a phone nothing is pressed by a drag. */
export function dropClick() {}
