/** Adds the protocol to a web address that somebody has typed without it, such as "www.veza.app" or "youtu.be/…". */
export function completeAddress(typed: string): string {
  const address = typed.trim();
  // After "www.", a name can have any letters, as in "www.müsli.app". A mail address such as "coach@veza.app" doesn't match.
  const beginsWithDomain = /^(www\.|[\w-]+\.[\w.-]+([/?#]|$))/i.test(address);
  return beginsWithDomain ? `https://${address}` : address;
}
