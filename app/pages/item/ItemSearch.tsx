export default function ItemSearch() {
  return null;
}
