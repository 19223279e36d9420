import { ManageCtl } from '../../ManageCtl.ts';
import { myXxtea } from '../../services/myXxtea.ts';
import { baseCompont } from '../baseCompont.ts';

/** The text of the view, enciphered: VITE_INFO_TEXT, with the key VITE_INFO_KEY. */
const TEXT: string = import.meta.env?.VITE_INFO_TEXT ?? '';
const KEY: string = import.meta.env?.VITE_INFO_KEY ?? '';
const SECONDS = 3;

/** Says for a moment whose game this is. */
export class debugNode2 extends baseCompont {
  override start(): void {
    const { BMS_APP_NAME, BMS_VERSION } = ManageCtl.platform;
    this.write('lbContent', myXxtea.xxtea_decrypt(TEXT, KEY) || `${BMS_APP_NAME} ${BMS_VERSION}`);
    this.after(SECONDS, () => this.close());
  }
}
