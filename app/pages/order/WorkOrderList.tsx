export default function WorkOrderList() {
  return null;
}
