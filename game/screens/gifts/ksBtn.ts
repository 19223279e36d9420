import { has } from '../../SdkConfig.ts';
import { hostButtons } from './hostButtons.ts';

export class ksBtn extends hostButtons {
  protected isThere(): boolean {
    return has('hostsCorner');
  }
}
