export { QuillhavenDesignSystemCategoryScreen } from './designSystem/QuillhavenDesignSystemCategoryScreen';
export { QuillhavenDesignSystemComponentScreen } from './designSystem/QuillhavenDesignSystemComponentScreen';
export { QuillhavenDesignSystemScreen } from './designSystem/QuillhavenDesignSystemScreen';
export { StyleGuideExampleScreen } from './frame/StyleGuideExampleScreen';
export { StyleGuideScreen } from './frame/StyleGuideScreen';
export { StyleGuideViewerScreen } from './frame/StyleGuideViewerScreen';
