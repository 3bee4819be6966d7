export default function ItemGiftSearch() {
  return null;
}
