/**
 * Draws nothing: the component returns null and takes no parameters.
 */
export default function WarehouseList() {
  return null;
}
