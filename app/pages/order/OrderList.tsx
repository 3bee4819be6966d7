/**
 * Renders nothing: the component returns null whatever the route's parameters are.
 */
export default function OrderList() {
  return null;
}
