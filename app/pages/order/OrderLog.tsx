export default function OrderLog() {
  return null;
}
