export default function OrderSearch() {
  return null;
}
