import type { PropsWithChildren } from 'react';

export const ErrorHandlerView = ({ children }: PropsWithChildren) => children;
