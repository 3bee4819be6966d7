export default function ItemCategory() {
  return null;
}
