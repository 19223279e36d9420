/*
 * Narrows hostButtons to one target: isThere answers true only on that one.
 */
import { hostButtons } from './hostButtons.ts';
import { isTarget } from './SdkConfig.ts';

export class common_mangoBtnCtl extends hostButtons {
  protected isThere(): boolean {
    return isTarget('MangoTV');
  }
}
