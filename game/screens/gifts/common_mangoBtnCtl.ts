/*
 * Moves its buttons aside in builds that have the mangosCorner feature.
 */
import { has } from '../../SdkConfig.ts';
import { hostButtons } from './hostButtons.ts';

export class common_mangoBtnCtl extends hostButtons {
  protected isThere(): boolean {
    return has('mangosCorner');
  }
}
