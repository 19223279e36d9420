/*
 * Lets hostButtons count as there only while ManageCtl.isKS() holds.
 */
import { hostButtons } from './hostButtons.ts';
import { ManageCtl } from './ManageCtl.ts';

export class ksBtn extends hostButtons {
  protected isThere(): boolean {
    return ManageCtl.isKS();
  }
}
