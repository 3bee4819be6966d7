export default function ItemGift() {
  return null;
}
