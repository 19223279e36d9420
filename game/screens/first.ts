// What the screens before the first touch are made of. It comes with the page, as each file would cost a request.

import { offerComponents } from '../../engine/prefab.ts';
import { NodeAnimation } from '../common/component/NodeAnimation.ts';
import { common_inGameBtnKS } from './gifts/common_inGameBtnKS.ts';
import { InviteBtn } from './gifts/InviteBtn.ts';
import { limitedTimePackBtn } from './gifts/limitedTimePackBtn.ts';
import { welfareLimitedBtn } from './gifts/welfareLimitedBtn.ts';
import { levelView } from './lists/levelView.ts';
import { levelView_foundItemNode } from './lists/levelView_foundItemNode.ts';
import { levelView_levelItemNode } from './lists/levelView_levelItemNode.ts';
import { levelView_pageItemNode } from './lists/levelView_pageItemNode.ts';
import { levelView_unlockAllNode } from './lists/levelView_unlockAllNode.ts';
import { mainPageView } from './mainPageView.ts';
import { mainScene } from './mainScene.ts';
import { myPersistRootNode } from './myPersistRootNode.ts';
import { common_filmNode } from './parts/common_filmNode.ts';
import { common_restNode } from './parts/common_restNode.ts';
import { common_starNode } from './parts/common_starNode.ts';
import { GridListView } from './parts/GridListView.ts';
import { logoCtl } from './parts/logoCtl.ts';
import { longScreenUiCtl } from './parts/longScreenUiCtl.ts';
import { MyPageView } from './parts/MyPageView.ts';
import { splashScene } from './start/splashScene.ts';

// Hands the component classes of the first screens to the engine in a single call. Nothing is
// exported: importing the module is what registers them. The shorthand properties make each
// class's identifier its key, the kind of name by which scenes ask for a component, so renaming a
// class here renames its key too. The spreads merely group the lines and merge into one flat
// object, in which a repeated key would silently replace the earlier class. A component that one
// of these screens needs must be imported above and listed here.
offerComponents({
  ...{ splashScene, myPersistRootNode, logoCtl, mainScene, mainPageView },
  ...{ levelView, levelView_foundItemNode, levelView_levelItemNode, levelView_pageItemNode, levelView_unlockAllNode },
  ...{ MyPageView, GridListView, longScreenUiCtl, NodeAnimation, common_filmNode, common_restNode, common_starNode },
  ...{ limitedTimePackBtn, InviteBtn, welfareLimitedBtn, common_inGameBtnKS },
});
