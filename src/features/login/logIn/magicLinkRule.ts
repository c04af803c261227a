/**
 * Whether a refused password is answered with a mailed sign-in link: from the second time in a row for one address.
 * A first slip is most often a typing mistake.
 */
export function createMagicLinkRule() {
  let lastEmail = '';
  let refusals = 0;
  return (email: string): boolean => {
    const address = email.toLowerCase();
    refusals = address === lastEmail ? refusals + 1 : 1;
    lastEmail = address;
    return refusals >= 2;
  };
}
