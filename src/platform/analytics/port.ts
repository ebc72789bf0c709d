/** The service that counts visits. */
export type Analytics = {
  /** The visitor's id, the same in the app and on the operator's pages. */
  getExperienceCloudId(): Promise<string>;
  /** "adobe_mc=" and the encoded visitor, to hand the visit on to a web page. */
  getUrlVariables(): Promise<string>;
};
