/*
 * Opens the shared password form under its own title and hands on the route's params.
 */
import type { PasswordParams } from '../routes';
import { SetPassword } from './SetPassword';

export default function ChangePassword({ params }: { params: PasswordParams }) {
  return <SetPassword title="修改密码" {...params} />;
}
