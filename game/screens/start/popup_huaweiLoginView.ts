import { ManageCtl } from '../../ManageCtl.ts';
import { callShell } from '../../MyPlatform/shell.ts';
import { baseCompont } from '../baseCompont.ts';
import { showViewAnimation } from '../parts/MyAnimationTool.ts';

/** Playing there needs a login, so this popup only leads to another try. */
export class popup_huaweiLoginView extends baseCompont {
  override onEnable(): void {
    showViewAnimation(this.named('bg'));
  }

  btnClick_ok(): void {
    ManageCtl.persistRootNode.playBtnSound();
    this.close(); // a failure opens it again
    if (ManageCtl.login) ManageCtl.login.login();
    else callShell('AppActivity', 'signIn');
  }

  btnClick_cancel(): void {
    ManageCtl.persistRootNode.playBtnSound();
    showViewAnimation(this.named('bg'));
  }
}
