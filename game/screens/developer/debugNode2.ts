import { build } from '../../SdkConfig.ts';
import { myXxtea } from '../../services/myXxtea.ts';
import { baseCompont } from '../baseCompont.ts';

/** The text of the view, enciphered: VITE_INFO_TEXT, with the key VITE_INFO_KEY. */
const TEXT: string = import.meta.env?.VITE_INFO_TEXT ?? '';
const KEY: string = import.meta.env?.VITE_INFO_KEY ?? '';
const SECONDS = 3;

/** Says for a moment whose game this is. */
export class debugNode2 extends baseCompont {
  override start(): void {
    this.write('lbContent', myXxtea.xxtea_decrypt(TEXT, KEY) || `${build.appName} ${build.version}`);
    this.after(SECONDS, () => this.close());
  }
}
