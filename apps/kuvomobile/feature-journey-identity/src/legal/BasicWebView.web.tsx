/** A page in a browser can’t reach into another’s; locked up, it can’t lead anywhere else either. */
export const BasicWebView = ({ uri }: { uri: string }) =>
  uri ? <iframe src={uri} title={uri} sandbox="" style={{ flex: 1, border: 0 }} /> : null
