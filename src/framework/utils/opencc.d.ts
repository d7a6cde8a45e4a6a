/** The package names its types for whole conversions only. */
declare module 'opencc-js/dict/STCharacters' {
  /** 'simplified traditional' pairs, divided by "|". */
  const pairs: string;
  export default pairs;
}
