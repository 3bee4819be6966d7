/** The count of unread messages on the tab's icon. */
export function MessageBadge() {
  return null;
}
