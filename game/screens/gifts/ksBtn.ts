import { ManageCtl } from '../../ManageCtl.ts';
import { hostButtons } from './hostButtons.ts';

export class ksBtn extends hostButtons {
  protected isThere(): boolean {
    return ManageCtl.isKS();
  }
}
