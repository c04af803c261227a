/** What stands after the section of a link: "veza://<section>/<args>?<query>". */
export interface DeepLink {
  args: string[];
  query: URLSearchParams;
}
