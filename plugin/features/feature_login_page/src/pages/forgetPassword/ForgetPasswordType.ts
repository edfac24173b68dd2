/** What the page is opened for: to recover a password, or to bind a third-party account. */
export enum ForgetPasswordType {
  Phone = 'Phone',
  Email = 'Email',
  BindPhone = 'BindPhone',
  BindEmail = 'BindEmail',
}
