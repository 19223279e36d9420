import { say } from '../../../workshop/kit/interface.ts';
import { ownPicture, sideBarPopup } from './sideBarPopup.scene.ts';

export default sideBarPopup('popup_inGameKsView', ownPicture, say('lbGift', '从侧边栏进来，每天白送一关'));
