// Stands for the browser file with what several late areas of screens share (scripts/lateFiles.js).
export {};
