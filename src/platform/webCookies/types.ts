/** The cookies that web pages in the app have been given. The backend's own are in `src/backend/cookies.ts`. */
export type WebCookies = { clear(): void }
