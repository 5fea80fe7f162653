import type { ComponentType } from 'react';
import type { Store } from 'redux';
import { type EVENTS, ReplaceType, RootViewType, TopBarButtonId, WebViewStyleType } from './constants';
import { emit, listen, type NavigationEvents } from './events';
import * as model from './model';
