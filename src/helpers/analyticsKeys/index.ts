export * from './basket';
export * from './elements';
export * from './pageVariants';
export * from './screens';
export * from './sections';
