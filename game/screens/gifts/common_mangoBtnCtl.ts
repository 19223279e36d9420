import { isTarget } from '../../SdkConfig.ts';
import { hostButtons } from './hostButtons.ts';

export class common_mangoBtnCtl extends hostButtons {
  protected isThere(): boolean {
    return isTarget('MangoTV');
  }
}
